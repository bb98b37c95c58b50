/// <summary>Slides its object a bit further each time it is switched on.</summary>
[Spare("Pops makes popups and prizes appear")]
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
