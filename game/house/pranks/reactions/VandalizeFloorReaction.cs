/// <summary>Makes the teacher stop dead in front of what somebody did to her floor.</summary>
public class VandalizeFloorReaction : Component
{
    public static event Action? fearAnimationCake;

    public HUD? mHud;
    public AudioClip? vandalizeReact;
    public Speech? lipSyncReference;

    protected override void OnStart() => mHud = HUD.Instance;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY)
            return;
        if (other.Get<Agent>() is { } agent)
            agent.Speed = 0;
        fearAnimationCake?.Invoke();
    }

    public void LevelComplete() => mHud?.ShowLevelWin();
}
