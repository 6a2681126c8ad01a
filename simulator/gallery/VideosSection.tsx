/*
 * Shows the video player in its active and inactive states, and the page dots at chosen positions.
 * Both players and the switch sit under one pause provider, so the switch reaches the two
 * together, while play and pause stay with the single player. The dots count from zero and the
 * captions from one: `[7, 6]` is the last page, "7 of 7".
 */
import { MuteProvider, PaginationDots, useVideoPause, VideoItem, VideoPauseProvider } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { useState } from 'react';
import { events } from '../services';
import { Specimen, Specimens } from './Specimens';

export function VideosSection() {
  return (
    <>
      <VideoPauseProvider>
        <MuteProvider>
          <Specimens title="Video">
            <Specimen name="active">
              <Video isActive />
            </Specimen>
            <Specimen name="not active">
              <Video isActive={false} />
            </Specimen>
            <Specimen name="for all of them">
              <PauseSwitch />
            </Specimen>
          </Specimens>
        </MuteProvider>
      </VideoPauseProvider>
      <Specimens title="Pages">
        {[
          [3, 1],
          [7, 6],
          [10, 0],
          [10, 5],
          [10, 9],
        ].map(([totalDots = 0, currentIndex = 0]) => (
          <Specimen key={`${totalDots} ${currentIndex}`} name={`${currentIndex + 1} of ${totalDots}`}>
            <PaginationDots totalDots={totalDots} currentIndex={currentIndex} />
          </Specimen>
        ))}
      </Specimens>
    </>
  );
}

function Video({ isActive }: { isActive: boolean }) {
  // Belongs to this player, apart from the shared pause that `PauseSwitch` sets: pausing one
  // leaves the other's value alone.
  const [isPaused, setIsPaused] = useState(false);
  return (
    <VideoItem
      url={events.withVideo.video?.url ?? ''}
      width={240}
      height={160}
      isActive={isActive}
      isPaused={isPaused}
      onPlayPause={() => setIsPaused(!isPaused)}
      onMuteToggle={() => {}}
    />
  );
}

function PauseSwitch() {
  // Comes from the `VideoPauseProvider` above, so this component has to be rendered inside it. The
  // label names what the next press does.
  const { isPaused, setPaused } = useVideoPause();
  return (
    <Button size="sm" onPress={() => setPaused(!isPaused)}>
      <ButtonText>{isPaused ? 'Show the screen' : 'Hide the screen'}</ButtonText>
    </Button>
  );
}
