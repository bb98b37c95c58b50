/// <summary>Marks her wallet; it does nothing itself.</summary>
[Spare("It does nothing by design")]
public class StealWallet : Component;
