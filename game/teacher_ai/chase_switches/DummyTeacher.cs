/// <summary>Marks a figure of her that is only for show; it does nothing itself.</summary>
public class DummyTeacher : Component;
