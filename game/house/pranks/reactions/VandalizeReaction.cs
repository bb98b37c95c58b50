/// <summary>The teacher's fit in front of the sprayed wall. The level is won when it ends.</summary>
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
