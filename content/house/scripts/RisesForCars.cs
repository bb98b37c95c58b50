namespace Content.HouseParts;

/// <summary>The bar across the drive, which goes up for a car or a van, but for nobody on foot.</summary>
sealed class RisesForCars : Component
{
    [Required]
    public SceneObject Arm = null!;
    public AudioSource? Motor;

    protected override void ContactBegan(Collider other) => Swing(other, 82);

    protected override void ContactEnded(Collider other) => Swing(other, 0);

    void Swing(Collider other, float degrees)
    {
        if (other.Name is not ("Car" or "Van"))
            return;
        Motor?.Play();
        Tween.Stop(Arm);
        Tween.Rotate(Arm, new(0, 0, degrees), new() { Time = 0.9f, Local = true });
    }
}
