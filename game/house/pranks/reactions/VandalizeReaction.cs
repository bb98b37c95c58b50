/// <summary>Her fit before the sprayed wall, at whose end the level is won.</summary>
public class VandalizeReaction : Component
{
    public HUD? mHud;
    public AudioSource? vandalizeReact;
    public AudioClip? VandalizeReactionDialogue;
    public Speech? lipSyncReference;

    protected override void OnStart()
    {
        mHud = HUD.Instance;
        lipSyncReference = World.WithTag(Constant.TAG.ENEMY)?.Get<Speech>();
    }

    public void LevelComplete() => mHud?.ShowLevelWin();
}
