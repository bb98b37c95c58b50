namespace Content.School;

/// <summary>While its look is on somebody, chalk, paint or water covers his clothes too.</summary>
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
            var isFace = model.Name == "Face";
            foreach (var own in coated.Redress(model, isFace ? null : coat.Over))
                own.Tint = isFace ? coat.Face : coat.Clothes;
        }
    }

    protected override void OnDisabled()
    {
        coated?.Wipe();
        coated = null;
    }
}
