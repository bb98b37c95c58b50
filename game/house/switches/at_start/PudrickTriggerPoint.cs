public class PudrickTriggerPoint : Component;
