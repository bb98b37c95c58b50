/// <summary>Marks a figure of her that is only for show; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class DummyTeacher : Component;
