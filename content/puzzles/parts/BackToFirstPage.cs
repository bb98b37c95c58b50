namespace Content.Puzzles;

/// <summary>Keeps a phone from going blank: if a page closes and no other opens, the first page comes back.</summary>
sealed class BackToFirstPage : Component
{
    public SceneObject[] Pages = [];

    protected override void OnLateFrame()
    {
        if (!Array.Exists(Pages, static page => page.Active))
            Pages[0].Active = true;
    }
}
