public class CollectAbleObjects : Component;
