static class LevelEnd
{
    public static HUD? Hud => World.WithTag(Constant.TAG.HUD)?.Get<HUD>();
}
