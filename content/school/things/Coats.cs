namespace Content.School;

/// <summary>While somebody has this mess on his head, its chalk, paint or water covers his clothes too.</summary>
sealed class Coats : Component
{
    Traces? coated;

    protected override void OnEnabled()
    {
        if (!Looks.Coatings.TryGetValue(Get<Model>()!.Mesh!, out var coat))
            return;
        var body = InParents<Figure>()!.Object;
        coated = Traces.Of(body);
        foreach (var model in body.AllInChildren<SkinnedModel>().Where(model => !model.Name.EndsWith("Eye")))
        {
            // There is less dirt on the face, so that its expression stays readable.
            var dirt = new Dirt
            {
                Kind = coat.Kind,
                Color = coat.Color,
                Share = model.Name == "Face" ? coat.Covers * 0.75f : coat.Covers,
            };
            foreach (var own in coated.Redress(model, null))
                own.Dirt = dirt;
        }
    }

    protected override void OnDisabled()
    {
        coated?.Wipe();
        coated = null;
    }
}
