/// <summary>Slides on from where its object is, a bit further each time.</summary>
[Spare("Popups and prizes come up with Pops")]
public class GiftBoxMoveTween : MoveTween
{
    public Vector3 offsetPosition;

    protected override void OnEnabled()
    {
        StartPos = Object.LocalPosition;
        EndPos = StartPos + offsetPosition;
        base.OnEnabled();
    }
}
