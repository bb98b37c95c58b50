public class BottumBar : Component;
