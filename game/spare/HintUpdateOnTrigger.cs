/// <summary>Levels carry it as a mark.</summary>
[Spare("By its own rules it does nothing")]
public class HintUpdateOnTrigger : Component;
