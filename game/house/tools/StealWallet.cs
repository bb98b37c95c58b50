/// <summary>Marks her wallet; it does nothing itself.</summary>
public class StealWallet : Component;
