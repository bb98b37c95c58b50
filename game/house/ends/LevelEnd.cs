/// <summary>How the ends of a level reach the screen that tells of them.</summary>
static class LevelEnd
{
    public static HUD? Hud => World.WithTag(Constant.TAG.HUD)?.Get<HUD>();
}
