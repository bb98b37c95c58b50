/// <summary>Two paddles that are rubbed together while she scoffs, and then applied to her.</summary>
public class DefibrillatorAction : PlacedProp
{
    [Required]
    public AudioClip takeAShotNerd = null!;

    protected override int PropIndex => 5;
    protected override int? ListIndex => 3;
    protected override int Quiet => 20;

    protected override void Use()
    {
        Say(takeAShotNerd);
        hitSource.Play();
        Later(nameof(Apply), 2);
        Later(nameof(DisableObject), destroyTimeForBodyHit);
    }

    public void Apply()
    {
        SayLine();
        React();
    }

    public void DisableObject()
    {
        Object.Child(0).Active = Object.Child(1).Active = false;
        Later(nameof(DestroyObject), 2.5f);
    }
}
