/// <summary>A film in the lab, where first one thing fizzes, then another.</summary>
public class ScientistCinematic : Component
{
    public float wait1,
        wait2;
    public SceneObject? particalEffect1,
        particalEffect2;
    public AudioSource? crazyLaugh;

    protected override void OnStart() => Run(Fizz());

    IEnumerator<Wait> Fizz()
    {
        yield return Wait.Seconds(wait1);
        particalEffect1.Switch(true);
        yield return Wait.Seconds(wait2);
        particalEffect2.Switch(true);
    }
}
