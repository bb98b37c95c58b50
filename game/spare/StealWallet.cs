/// <summary>Marks the teacher's wallet.</summary>
[Spare("It does nothing by design")]
public class StealWallet : Component;
