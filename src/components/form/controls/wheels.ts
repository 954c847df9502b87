import 'vant/es/date-picker/style'
import 'vant/es/picker-group/style'

export { Area, DatePicker, Picker, PickerGroup, TimePicker } from 'vant'
