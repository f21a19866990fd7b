using System;

namespace ZentrikFootball;

/// <summary>A play card: the play's diagram with its name, type, personnel and concept.</summary>
public sealed class PlayGraphicManager : Component
{
    static readonly Color runColor = Color.Of(255, 40, 40);

    public Sketch playGraphic = null!;
    public Image playTypeTag = null!;
    public Label playNameText = null!, playTypeText = null!, personnelText = null!, conceptText = null!;

    public void DrawPlay(FormationData formation, PlayData play)
    {
        var type = (play as PlayDataOff)?.playType;
        playNameText.Text = play.playName;
        personnelText.Text = formation.GetFormationPositions().GetPersonnel();
        conceptText.Text = type != PlayType.FG ? play.GetPlayConceptString()
            : Game.IsNotRunningPAT ? $"From {FieldObjectsManager.FieldGoalYards} yards"
            : "Extra point";
        personnelText.Enabled = !personnelText.Text.Equals(conceptText.Text, StringComparison.OrdinalIgnoreCase);
        playTypeText.Text = $"{type}".ToUpperInvariant();
        playTypeTag.SceneObject.SetActive(type is not null && playTypeText.Text != conceptText.Text.ToUpperInvariant());
        playTypeTag.Color = type switch
        {
            PlayType.Run => runColor,
            PlayType.Pass => Palette.Yellow,
            _ => Color.White,
        };
        playGraphic.Drawing = (painter, area) => painter.Faded(() => PlayDiagram.Draw(painter.Canvas, area, formation, play));
        SceneObject.SetActive(true);
    }

    /// <summary>Hides the card, so that it takes no clicks either.</summary>
    public void Clear() => SceneObject.SetActive(false);

    public void SetFlipped(bool isFlipped) => playGraphic.Box.LocalScale = new(isFlipped ? -1 : 1, 1, 1);
}
