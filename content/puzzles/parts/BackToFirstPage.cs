namespace Content.Puzzles;

/// <summary>A phone is never blank: when a page ends without a next one, the first is back.</summary>
sealed class BackToFirstPage : Component
{
    public SceneObject[] Pages = [];

    protected override void OnLateFrame()
    {
        if (!Array.Exists(Pages, static page => page.Active))
            Pages[0].Active = true;
    }
}
