/// <summary>The pictures that the HUD's buttons change between.</summary>
public class HUDSprites
{
    /// <summary>What an empty pocket shows.</summary>
    public Picture? inventoryPrimitiveSprite;

    /// <summary>The crouch button shows what a press does.</summary>
    public Picture? crouchStateSprite,
        standStateSprite;

    /// <summary>The switch of the teacher's picture, and the same while it is held.</summary>
    public Picture? toggleCamSimpleDisableSprite,
        toggleCamSimpleEnableSprite,
        ptoggleCamSimpleDisableSprite,
        ptoggleCamSimpleEnableSprite;
}
