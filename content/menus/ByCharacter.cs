namespace Content.Menus;

/// <summary>Its image shows the child that the player chose.</summary>
sealed class ByCharacter : Component
{
    public Picture[] Pictures = [];

    protected override void OnEnabled() =>
        Get<Image>()!.Picture = Pictures[Math.Clamp(PreferenceManager.CurrentCharacterIndex, 0, Pictures.Length - 1)];
}
