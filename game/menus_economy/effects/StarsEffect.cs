/// <summary>A burst of stars or coins that all fly to one place.</summary>
public class StarsEffect : Component
{
    public CoinsAnimation[] stars = [];
    public Vector3 finalPosition;

    protected override void OnEnabled()
    {
        foreach (var star in stars)
        {
            star.finalPosition = new(finalPosition.X, finalPosition.Y);
            star.Object.Active = true;
        }
        Later(nameof(DisableMySelf), 1.5f);
    }

    public void DisableMySelf() => Object.Active = false;
}
