/// <summary>Marks the teacher's wallet; it does nothing itself.</summary>
[Spare("It does nothing by design")]
public class StealWallet : Component;
