/// <summary>Lights a match, and then sets the teacher's clothes on fire.</summary>
public class FireClothes : Component
{
    public SceneObject? MatchStickFire,
        ClothesFire;

    protected override void OnEnabled() => Later(nameof(TurnOnFire), 1);

    public void TurnOnFire()
    {
        MatchStickFire.Switch(true);
        Later(nameof(BurnClothes), 2);
    }

    public void BurnClothes()
    {
        ClothesFire.Switch(true);
        if (Object.Parent is { } parent)
            parent.Active = false;
    }
}
