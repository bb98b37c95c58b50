/// <summary>First the match burns, then her clothes.</summary>
public class FireClothes : Component
{
    public SceneObject? MatchStickFire,
        ClothesFire;

    protected override void OnEnabled() => Later(nameof(TurnOnFire), 1);

    public void TurnOnFire()
    {
        if (MatchStickFire.Exists())
            MatchStickFire.Active = true;
        Later(nameof(BurnClothes), 2);
    }

    public void BurnClothes()
    {
        if (ClothesFire.Exists())
            ClothesFire.Active = true;
        if (Object.Parent is { } parent)
            parent.Active = false;
    }
}
