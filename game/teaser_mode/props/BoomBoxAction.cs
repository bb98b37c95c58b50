/// <summary>A boom box with music that she can't sit still to. The camera moves back for the wilder of her two dances.</summary>
public class BoomBoxAction : PlacedProp
{
    const float Seconds = 12,
        Near = -1.62f,
        Far = -3.02f;

    public AudioClip[] DanceMusics = [];

    int dance;
    float musicBefore;

    protected override int PropIndex => 9 + dance;
    protected override int? ListIndex => 6;

    protected override void Use()
    {
        dance = Chance.Between(0, 2);
        React();
        if (dance == 1)
            MoveCamera(Far);
        musicBefore = Music.Volume;
        Music.Volume = 0;
        hitSource.Clip = DanceMusics[dance];
        hitSource.Play();
        Later(nameof(DestroyObject), Seconds);
    }

    public override void DestroyObject()
    {
        MoveCamera(Near);
        base.DestroyObject();
    }

    protected override void OnDestroyed() => Music.Volume = musicBefore;

    static void MoveCamera(float z)
    {
        var camera = Camera.Main!.Object;
        Tween.Move(camera, camera.LocalPosition with { Z = z }, new() { Time = 0.5f, Local = true });
    }
}
