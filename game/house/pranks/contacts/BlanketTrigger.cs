/// <summary>Wins the level after the blanket has landed on the teacher.</summary>
public class BlanketTrigger : Component
{
    public static event Action? OnReachedAtRoom;

    public HUD? mHud;

    protected override void OnStart() => mHud = HUD.Instance;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY)
            return;
        OnReachedAtRoom?.Invoke();
        Later(nameof(levelWinSituation), 5);
    }

    public void levelWinSituation() => mHud?.ShowLevelWin();
}
