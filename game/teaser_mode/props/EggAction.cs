/// <summary>An egg: it breaks on her, and she needs half a second to find words.</summary>
public class EggAction : ThrownProp
{
    protected override int PropIndex => 2;
    protected override int? ListIndex => 0;

    protected override Vector3 Target(RayHit hit) =>
        hit.Object.Tag == Constant.TAG.FACE ? hit.Object.Position : Events.GetEggOnBodyPosition(hit.Point);

    protected override void Hits(string zone)
    {
        var sticks = zone == Constant.TAG.FACE;
        Object.Child(0).Active = false;
        Get<Body>()!.IsFixed = sticks;
        Later(sticks ? nameof(PropHitDialogue) : nameof(PropHitDialogueForBody), 0.5f);
    }

    public void PropHitDialogue() => SayLine(Constant.TAG.FACE);

    public void PropHitDialogueForBody() => SayLine();
}
