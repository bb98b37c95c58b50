namespace Content.School;

/// <summary>Keeps what throws are aimed at, and what arrows hang over, on Dame Vorla's body.
/// When she sits down, her body is behind the place where she was standing, and lower.</summary>
sealed class StaysOnHerBody : Component
{
    [Required]
    public SceneObject Chest = null!;

    /// <summary>How far her chest can be from the middle while she stands or walks, because she sways a little.</summary>
    const float Sways = 0.2f;

    /// <summary>From her chest to the top of her hair.</summary>
    const float AboveChest = 0.82f;

    CapsuleCollider Body => field ??= Get<CapsuleCollider>()!;
    float tall;

    protected override void OnStart() => tall = Body.Height;

    protected override void OnLateFrame()
    {
        var chest = Object.ToLocalPoint(Chest.Position);
        var aside = chest with { Y = 0 };
        var isAside = aside.Length() > Sways;
        Body.Height = isAside ? MathF.Min(tall, chest.Y + AboveChest) : tall;
        Body.Center = (isAside ? aside : default) with { Y = Body.Height / 2 };
    }
}
