public class DummyTeacher : Component;
