/// <summary>Marks a figure of the teacher that is only for show.</summary>
[Spare("It does nothing by design")]
public class DummyTeacher : Component;
