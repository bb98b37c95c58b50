/// <summary>The pictures that the HUD's buttons change between.</summary>
public class HUDSprites
{
    /// <summary>What an empty pocket shows.</summary>
    public Picture? inventoryPrimitiveSprite;

    /// <summary>The crouch button shows what pressing it will do.</summary>
    public Picture? crouchStateSprite,
        standStateSprite;

    /// <summary>The switch for the teacher's picture, off and on, and the same two while it is pressed.</summary>
    public Picture? toggleCamSimpleDisableSprite,
        toggleCamSimpleEnableSprite,
        ptoggleCamSimpleDisableSprite,
        ptoggleCamSimpleEnableSprite;
}
