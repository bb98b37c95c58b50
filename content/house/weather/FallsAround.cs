namespace Content.HouseParts;

/// <summary>Snow or rain that falls wherever the camera is, and is quieter under a roof.</summary>
sealed class FallsAround : Component
{
    [Required]
    public Particles Cloud = null!;

    [Required]
    public AudioSource Heard = null!;

    static Component? FilmCamera =>
        GameManager.Instance?.wayPointMovement is { } her && (her.IsFilmed || her.isCameraEnlarged)
            ? Traces.Of(her.Object).Playing?.Lens
            : null;

    protected override void OnLateFrame()
    {
        var film = FilmCamera;
        // A flake in front of the lens would hide half a face, so in films it only snows behind her.
        Cloud.Nearest = film?.Get<Camera>()!.SharpUntil ?? 0;
        if ((film ?? Camera.Main) is not { } eye)
            return;
        Cloud.Object.Position = eye.Position + eye.Object.Forward * 0.5f;
        var wanted = Cloud.IsSheltered(eye.Position) ? 0.25f : 1;
        Heard.Volume = float.Lerp(Heard.Volume, wanted, MathF.Min(1, 3 * Time.Delta));
    }
}
