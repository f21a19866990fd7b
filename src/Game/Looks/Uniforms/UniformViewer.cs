using System;

namespace ZentrikFootball;

/// <summary>
/// Shows a team's uniforms on a model and lets the player mix their pieces. The choice reaches the match only through
/// <see cref="SetUniformToPersistentData"/>.
/// </summary>
public sealed class UniformViewer : Component
{
    const string SampleName = "ZENTRIK";

    public UniformManager uniformManager = null!;
    public SceneObject playerModel_GO = null!;

    /// <summary>Four groups of paging buttons; the one that is shown says what "previous" and "next" mean.</summary>
    public SceneObject uniformSelectBtns = null!, helmetSelectBtns = null!, jerseySelectBtns = null!, pantSelectBtns = null!;

    /// <summary>In the order in which a controller goes through them.</summary>
    public List<Button> uniformControlButtons = [];
    public int uniformControlIndex;

    public Label uniformNameTxt = null!, uniformIndexTxt = null!;
    public Label helmetNameTxt = null!, helmetIndexTxt = null!;
    public Label jerseyNameTxt = null!, jerseyIndexTxt = null!;
    public Label pantNameTxt = null!, pantIndexTxt = null!;

    public UniformSet currentUniformSet { get; private set; } = null!;
    public UniformConfig currentUnifomConfig { get; private set; } = null!;
    public int currentUniformIndex { get; private set; }
    public int currentHelmetIndex { get; private set; }
    public int currentJerseyIndex { get; private set; }
    public int currentPantIndex { get; private set; }

    /// <summary>An unknown name shows the first uniform.</summary>
    public void LoadUniformSet(int teamIndex, string uniformName)
    {
        currentUniformSet = UniformAssetManager.GetUniformSet(teamIndex);
        SetUniform(currentUniformSet.GetUniformIndexByName(uniformName));
    }

    /// <summary>Puts on a whole uniform with the pieces that it names.</summary>
    public void SetUniform(int uniformIndex)
    {
        currentUniformIndex = uniformIndex;
        currentUnifomConfig = currentUniformSet.GetUniformConfig(uniformIndex);
        uniformIndexTxt.Text = Place(uniformIndex, currentUniformSet.GetNumberOfUniforms());
        uniformNameTxt.Text = currentUniformSet.GetUniformNameByIndex(uniformIndex).ToUpperInvariant();

        currentHelmetIndex = currentUniformSet.GetPieceForUniformSet(uniformIndex, UniformPiece.Helmets);
        currentJerseyIndex = currentUniformSet.GetPieceForUniformSet(uniformIndex, UniformPiece.Jerseys);
        currentPantIndex = currentUniformSet.GetPieceForUniformSet(uniformIndex, UniformPiece.Pants);
        Describe(UniformPiece.Helmets, currentHelmetIndex, helmetNameTxt, helmetIndexTxt);
        Describe(UniformPiece.Jerseys, currentJerseyIndex, jerseyNameTxt, jerseyIndexTxt);
        Describe(UniformPiece.Pants, currentPantIndex, pantNameTxt, pantIndexTxt);

        uniformManager.SetUniform(currentUniformSet, currentUnifomConfig, currentHelmetIndex, currentPantIndex);
        ApplyJersey();
        uniformManager.ShowArmSleeves(currentUnifomConfig.GetArmSleevesColor());
        uniformManager.ShowHelmetVisor(currentUnifomConfig.GetHelmetVisorColor());
    }

    public void SetNextUniform() => SetUniform(Cycle.Step(currentUniformIndex, 1, currentUniformSet.GetNumberOfUniforms()));
    public void SetPrevUniform() => SetUniform(Cycle.Step(currentUniformIndex, -1, currentUniformSet.GetNumberOfUniforms()));
    public void SetNextHelmet() => SetCustomHelmet(StepIndex(UniformPiece.Helmets, currentHelmetIndex, 1));
    public void SetPrevHelmet() => SetCustomHelmet(StepIndex(UniformPiece.Helmets, currentHelmetIndex, -1));
    public void SetNextJersey() => SetCustomJersey(StepIndex(UniformPiece.Jerseys, currentJerseyIndex, 1));
    public void SetPrevJersey() => SetCustomJersey(StepIndex(UniformPiece.Jerseys, currentJerseyIndex, -1));
    public void SetNextPants() => SetCustomPants(StepIndex(UniformPiece.Pants, currentPantIndex, 1));
    public void SetPrevPants() => SetCustomPants(StepIndex(UniformPiece.Pants, currentPantIndex, -1));

    public void SetCustomHelmet(int pieceIndex)
    {
        currentHelmetIndex = pieceIndex;
        NameCustom();
        uniformManager.SetHelmetTexture(currentUniformSet.GetHelmetTexture(pieceIndex));
        Describe(UniformPiece.Helmets, pieceIndex, helmetNameTxt, helmetIndexTxt);
    }

    public void SetCustomJersey(int pieceIndex)
    {
        currentJerseyIndex = pieceIndex;
        NameCustom();
        ApplyJersey();
        Describe(UniformPiece.Jerseys, pieceIndex, jerseyNameTxt, jerseyIndexTxt);
    }

    public void SetCustomPants(int pieceIndex)
    {
        currentPantIndex = pieceIndex;
        NameCustom();
        uniformManager.SetPantTexture(currentUniformSet.GetPantTexture(pieceIndex));
        Describe(UniformPiece.Pants, pieceIndex, pantNameTxt, pantIndexTxt);
    }

    /// <summary>Locks the choice in. A preview's goes no further than its set.</summary>
    public void SetUniformToPersistentData(UniformAssetType type)
    {
        currentUniformSet.LockInUniformPieces(currentUniformIndex, currentHelmetIndex, currentJerseyIndex, currentPantIndex);
        if (type == UniformAssetType.USER)
            PersistentData.instance.userUniform = currentUniformSet;
        else if (type == UniformAssetType.COMP)
            PersistentData.instance.compUniform = currentUniformSet;
    }

    public void HidePlayer() => playerModel_GO.SetActive(false);

    public void ShowPlayer() => playerModel_GO.SetActive(true);

    public void HideAllSelectButtons() => ShowOnly(null);

    public void ShowUniformSelectBtns() => ShowOnly(uniformSelectBtns);
    public void ShowHelmetSelectBtns() => ShowOnly(helmetSelectBtns);
    public void ShowJerseySelectBtns() => ShowOnly(jerseySelectBtns);
    public void ShowPantSelectBtns() => ShowOnly(pantSelectBtns);

    void ShowOnly(SceneObject? shown)
    {
        foreach (var group in (SceneObject[])[uniformSelectBtns, helmetSelectBtns, jerseySelectBtns, pantSelectBtns])
            group.SetActive(group == shown);
    }

    void ApplyJersey() =>
        uniformManager.SetJersey(currentJerseyIndex, SampleName, SceneObject.World.EffectsRandom.Between(1, 99), UniformAssetType.TEMP);

    void NameCustom()
    {
        uniformIndexTxt.Text = "";
        uniformNameTxt.Text = "CUSTOM";
    }

    void Describe(UniformPiece piece, int index, Label name, Label place)
    {
        name.Text = currentUniformSet.GetUniformPieceNameByIndex(piece, index).ToUpperInvariant().Replace('_', ' ');
        place.Text = Place(index, currentUniformSet.GetNumberOfUniformPieces(piece));
    }

    int StepIndex(UniformPiece piece, int index, int step) => Cycle.Step(index, step, currentUniformSet.GetNumberOfUniformPieces(piece));

    static string Place(int index, int count) => FormattableString.Invariant($"({index + 1}/{count})");
}
