/// <summary>Levels carry it as a mark.</summary>
public class HintUpdateOnTrigger : Component;
