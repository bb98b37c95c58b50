/// <summary>Wins the level if the teacher gets here while the chandelier is falling.</summary>
public class End : Component
{
    public Body? chandler;
    public HUD? mhud;

    protected override void OnStart()
    {
        mhud = HUD.Instance;
        chandler = World.WithTag("Chandler")?.Get<Body>();
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Name == "Neighbor" && chandler is { HasGravity: true })
            mhud?.ShowLevelWin();
    }
}
