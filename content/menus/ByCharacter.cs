namespace Content.Menus;

/// <summary>Makes an image show the child that the player chose.</summary>
sealed class ByCharacter : Component
{
    public Picture[] Pictures = [];

    protected override void OnEnabled() =>
        Get<Image>()!.Picture = Pictures[Math.Clamp(PreferenceManager.CurrentCharacterIndex, 0, Pictures.Length - 1)];
}
