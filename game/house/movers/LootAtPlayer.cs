/// <summary>A portrait whose eyes follow the player.</summary>
public class LootAtPlayer : Component
{
    public bool ApplyInUpdate;
    public float InitialWaitInSeconds;
    public bool FreezeX,
        FreezeY,
        FreezeZ;

    protected override void OnStart() => Run(LookAtRoutine());

    public IEnumerator<Wait> LookAtRoutine()
    {
        // Found once, before the wait; a player tagged later isn't noticed.
        var player = World.WithTag(Constant.TAG.PLAYER);
        yield return Wait.Seconds(InitialWaitInSeconds);
        while (player.Exists())
        {
            Vector3 now = Object.Angles,
                wanted = Turn.Angles(Turn.Towards(player.Position - Position));
            // Frozen axes keep the angle they have now, the others take the wanted one. With
            // FreezeX set, the portrait doesn't nod.
            Object.Angles = new(FreezeX ? now.X : wanted.X, FreezeY ? now.Y : wanted.Y, FreezeZ ? now.Z : wanted.Z);
            // The pause keeps the loop to one turn per frame.
            yield return ApplyInUpdate ? Wait.NextFrame : Wait.EndOfFrame;
        }
    }
}
