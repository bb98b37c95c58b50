/// <summary>Marks her wallet; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class StealWallet : Component;
