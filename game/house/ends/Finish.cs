/// <summary>Wins the level when the teacher enters this trigger while the thing that she should find is there.</summary>
public class Finish : Component
{
    public SceneObject? reached,
        show;
    public HUD? mhud;

    protected override void OnStart() => mhud = HUD.Instance;

    protected override void ContactBegan(Collider other)
    {
        if (other.Name == "Neighbor" && reached is { ActiveInScene: true })
            Run(Win());
    }

    IEnumerator<Wait> Win()
    {
        yield return Wait.Seconds(5);
        mhud?.ShowLevelWin();
    }
}
