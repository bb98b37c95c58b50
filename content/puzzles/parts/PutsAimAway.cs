using static InLevel;

namespace Content.Puzzles;

/// <summary>While he looks through a glass, no crosshair, name or use button lies over what he sees.</summary>
sealed class PutsAimAway : Component
{
    int seen;

    static Gloomhall_5.InteractionWithView View => Hub.playerController!.interactionWithView;

    protected override void OnEnabled()
    {
        seen = View.layerContainingObjects;
        Aim(0);
    }

    protected override void OnDisabled() => Aim(seen);

    static void Aim(int layers)
    {
        View.layerContainingObjects = layers;
        Hub.mhud.crosshairImage.Object.Active = layers != 0;
    }
}
