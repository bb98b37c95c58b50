/// <summary>Wins the level some seconds after the teacher has entered this trigger.</summary>
public class ShowLevelEnd : Component
{
    public float delay = 3;

    protected override void OnEnabled() => Constant.dontShowAppOpenAd = true;

    protected override void OnDisabled() => Constant.dontShowAppOpenAd = false;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY)
            Later(nameof(ShowEnd), delay);
    }

    public void ShowEnd() => HUD.Instance?.ShowLevelWin();
}
