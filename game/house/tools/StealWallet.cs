public class StealWallet : Component;
